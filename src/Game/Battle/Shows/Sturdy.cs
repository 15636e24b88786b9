using Game.Combat;

namespace Game.Battle.Shows;

/// <summary>An enemy in a show who does not fall at the first blow.</summary>
sealed class Sturdy : Component
{
    public required int Hp { get; init; }

    protected override void OnStart() => Object.Get<NetTankBody>().SerAPI_InitHP(Hp);
}
