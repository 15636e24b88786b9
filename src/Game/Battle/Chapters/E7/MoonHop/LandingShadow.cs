using Game.Battle.Levels;
using Game.Combat;

namespace Game.Battle.Chapters.E7;

/// <summary>Who flies high sees his shadow where he will come down. Whoever stands there looks up.</summary>
sealed class LandingShadow : VComponent
{
    /// <summary>Metres above the ground from which on it is seen, and its radius when he is there.</summary>
    const float High = 1.2f, Size = 3;

    /// <summary>How much larger it is for each second until then.</summary>
    const float Growth = 0.35f;

    static readonly Color Night = Color.Hex(0x2A1040), Alarm = Color.Hex(0xE02A1A);

    readonly Decal shadow = new() { Softness = 0.35f, IsEnabled = false };
    BaseLifeObject? head;

    protected override void OnCreate() => Object.Add(shadow);

    protected override void OnLateUpdate()
    {
        var player = BaseCampObject.localCampObject as NetTankBody;
        shadow.IsEnabled = player is { hp: > 0, HasCollision: false } && player.Object.Position.Y > High;
        if (!shadow.IsEnabled || player!.RigidBody is not { } body)
        {
            head = null;
            return;
        }
        var (rise, pull, height) = (body.Velocity.Y, -World.Gravity.Y, player.Object.Position.Y);
        var left = (rise + MathF.Sqrt(Math.Max(0, rise * rise + 2 * pull * height))) / pull;
        Object.Position = (player.Object.Position + body.Velocity * left) with { Y = 0.05f };
        var below = Foes.Alive.FirstOrDefault(foe => Vector3.Distance(foe.Object.Position, Object.Position) < Stomp.Aside);
        if (below != null && below != head)
            Notice.Over(below);
        head = below;
        shadow.Size = new(Size * (1 + Growth * left) * (head == null ? 0.8f : 1.3f));
        shadow.Color = (head == null ? Night : Alarm).Fade(0.75f - 0.15f * left);
    }
}
