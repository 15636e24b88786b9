using Game.Battle.Levels;
using Game.Battlefield.Props;

namespace Game.Battle.Chapters.E6;

/// <summary>The end of a <see cref="PlugChain"/> in a <see cref="Basin"/>: a shot at it lets the water out.</summary>
sealed class Knob : ShotTrigger
{
    /// <summary>Metres of water for which it is worth a shot.</summary>
    const float Deep = 0.3f;

    /// <summary>Above the water: no beam gets through that.</summary>
    protected override float Height => 0.9f;

    public override bool IsReady => Basin.Height > Deep && Basin.IsReady;

    Basin Basin => field ??= Scene.Find<Basin>()!;

    public static SceneObject Build() => new("knob") { new Obstacle { Size = new(1.1f, 1.2f, 1.1f) }, new Knob() };

    protected override void OnHit() => Basin.Turn();
}
