using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.WindowBox;

/// <summary>It has come up in the middle of the lawn, and has picked the first daisy that it saw.</summary>
[Resource("Arenas/Mole")]
sealed class Mole : Belonging<MoleModel>
{
    protected override Vector3 Size => new(7, 4, 7);
    protected override string Head => MoleModel.Head;
}
