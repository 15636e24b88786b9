using Game.Combat.Skills;
using Game.Combat.Turrets;

namespace Game.Tanks.T50;

/// <summary>The Magnet fires its sides in turn: three guns to the left, then the rail gun to the right. A lamp burns on the side that is next.</summary>
public sealed class Broadsides : Skill<Side>
{
    public required GunDeck Left { get; init; }
    public required GunDeck Right { get; init; }
    public required SceneObject LeftLamp { get; init; }
    public required SceneObject RightLamp { get; init; }

    /// <summary>Its shells are the better, the higher it is.</summary>
    public int Level { get; private set; }

    /// <summary>Whether the left side is next: the other than that which has fired last.</summary>
    public bool leftSideGun => !HasChanged;

    /// <summary>Whether some of its guns are still to fire.</summary>
    public bool IsFiring { get; private set; }

    /// <summary>Whether its left side has to look at the enemy: it fires, or is next.</summary>
    public bool LooksLeft => leftSideGun != IsFiring;

    protected override bool GoesOn => IsFiring;

    public override void SetLevel(int level)
    {
        base.SetLevel(level);
        Level = level;
    }

    protected override Side Aim(Vector2 touch) => new(leftSideGun);

    /// <summary>The server knows which side is next, whatever its driver believes.</summary>
    protected override bool Allows(ref Side order)
    {
        order = new(leftSideGun);
        return true;
    }

    protected override void Do(in Side order)
    {
        Turn(!order.isLeft);
        if (Tank.turret is { } turret)
            Run(Fire(order.isLeft ? Left : Right, turret));
    }

    protected override void OnStart() => Turn(leftSideGun);

    IEnumerator<Wait> Fire(GunDeck side, BaseTurret turret)
    {
        IsFiring = true;
        try
        {
            for (var steps = side.Fire(turret); steps.MoveNext();)
                yield return steps.Current;
        }
        finally
        {
            IsFiring = false;
        }
    }

    void Turn(bool isLeft)
    {
        HasChanged = !isLeft;
        LeftLamp.SetActive(isLeft);
        RightLamp.SetActive(!isLeft);
    }
}
