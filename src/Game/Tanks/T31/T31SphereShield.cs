using Game.Combat.Frames;
using Game.Combat.Skills;

namespace Game.Tanks.T31;

/// <summary>The Snow Globe puts a globe of glass over somebody, wherever he is. For a moment, nothing can be shot into it.</summary>
public sealed class T31SphereShield : Skill<Aimed>
{
    /// <summary>How far it reaches, in metres.</summary>
    const float MaxShieldRange = 30;

    /// <summary>Seconds in which the globe swells, and for which it stands then.</summary>
    const float DEPLOYMENT_TIME = 0.4f, SHIELD_DURATION = 3;

    /// <summary>What it puts there.</summary>
    public required T31SphereShieldCollider Globe { get; init; }

    /// <summary>Tips the cap of the small globe that it carries.</summary>
    public required Folding Folding { get; init; }

    public override bool IsForFriends => true;

    protected override int DueFrame => NetFrame.CurrentFrame;

    protected override bool GoesOn => IsAtWork;

    protected override Aimed Aim(Vector2 touch) => Tank.PointAt(touch);

    protected override bool Allows(ref Aimed order)
    {
        order = order.Within(MaxShieldRange, Tank);
        return true;
    }

    protected override void Do(in Aimed order) => Run(Protect(order.from));

    IEnumerator<Wait> Protect(Vector3 place)
    {
        var (globe, mount) = (Globe.Object, Globe.Object.Parent!);
        try
        {
            Tank.TakeOff(globe);
            (globe.Position, globe.Rotation) = (place, Quaternion.Identity);
            Folding.Play(true);
            Globe.Swell();
            yield return Wait.Seconds(DEPLOYMENT_TIME);
            Globe.Open();
            yield return Wait.Seconds(SHIELD_DURATION);
            Globe.Close();
            Folding.Play(false);
            globe.SetParent(mount);
            (globe.LocalPosition, globe.LocalRotation) = (default, Quaternion.Identity);
        }
        finally
        {
            if (globe.Parent != mount)
                globe.Destroy(); // its tank is dead
        }
    }
}
