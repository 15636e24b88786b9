using Game.Combat;

namespace Game.Battle.Shows;

/// <summary>Nothing can hurt the hero of a show: the story has to go on. One does not see it.</summary>
sealed class CharmedLife : Component
{
    /// <summary>Whether it holds now. Some heroes have to fall first.</summary>
    public required Func<NetTankBody, bool> Holds { get; init; }

    NetTankBody Tank => field ??= Object.Get<NetTankBody>();

    protected override void OnCreate() => Tank.invincible = false;

    protected override void OnUpdate()
    {
        if (Holds(Tank))
            Tank.internalInvincible = true;
    }
}
