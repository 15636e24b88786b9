using Game.Battle.Hud;
using Game.Combat;
using Game.Presentation.Audio;
using Game.Presentation.Cameras;
using Game.Workshop.Online.Landmarks;

namespace Game.Workshop.Online.Monsters;

/// <summary>
/// Shows how the monsters of the moat lose their temper: they look at somebody, and swell, while a puddle spreads under him. When it spreads no more, they blow.
/// </summary>
sealed class TantrumView : VComponent
{
    /// <summary>How quickly they turn, as a share in each second.</summary>
    const float Haste = 4;

    /// <summary>Seconds that the water takes.</summary>
    const float Way = 0.4f;

    /// <summary>Metres from which one feels the blow.</summary>
    const float Near = 16;

    static readonly Color Wet = Color.Hex(0x1F7FB0, 0.72f);

    MoatMonsterPlace[] monsters = [];
    float age = -1, turned;
    bool isBlowing, isTaught;

    public required Tantrum Tantrum { get; init; }
    public required Decal Puddle { get; init; }

    /// <summary>Where they blow, at the height of the puddle.</summary>
    Vector3 Target => Tantrum.Target with { Y = Object.Position.Y };

    protected override void OnStart()
    {
        monsters = [.. Scene.FindAll<MoatMonsterPlace>()];
        if (!Config.activateFX)
            IsEnabled = false;
    }

    protected override void OnLateUpdate()
    {
        if (Tantrum.IsInhaling && age < 0)
            Begin();
        if (age >= 0)
            Grow();
        turned = Math.Clamp(turned + (age >= 0 ? Haste : -Haste) * Time.Delta, 0, 1);
        foreach (var monster in monsters)
            monster.Alive()?.Pose(Tantrum.IsInhaling, Target, turned);
    }

    void Begin()
    {
        (age, isBlowing) = (0, false);
        foreach (var monster in monsters)
            BattlefieldSounds.Gurgle.PlayAt(monster.Object.Position, pitch: 0.6f);
        BattlefieldSounds.Alarm.PlayAt(Target, pitch: 0.7f);
        GameTipsPool.ShowEvent(Localization.Get(Tantrum.IsProvoked ? "moat_monsters_provoked" : "moat_monsters_blow"));
    }

    void Grow()
    {
        age += Time.Delta;
        var share = Math.Min(1, age / Tantrum.Breath);
        Puddle.Object.Position = Target;
        Puddle.Size = new(2 * Tantrum.Reach * (0.15f + 0.85f * share));
        Puddle.Color = Wet.Fade(0.35f + 0.65f * share);
        if (!isBlowing && age > Tantrum.Breath - Way)
        {
            isBlowing = true;
            foreach (var monster in monsters)
                monster.Spout(Target);
        }
        if (Tantrum.IsInhaling)
            return;
        age = -1;
        Puddle.Color = Color.Clear;
        if (!isBlowing)
            return; // the battle is over
        Template.Make("Effects/Moat/blow", at: Target);
        if (BaseCampObject.localCampObject is { } player && Vector3.Distance(player.Object.Position, Target) < Near)
            CameraController.instance.Alive()?.ShakeCamera();
        if (!isTaught)
            GameTipsPool.ShowEvent(Localization.Get("moat_monsters_obey")); // one has seen what they do, and has time to read
        isTaught = true;
    }
}
