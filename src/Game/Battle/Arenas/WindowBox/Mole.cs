using Game.Battlefield.Belongings;

namespace Game.Battle.Arenas.WindowBox;

/// <summary>It has dug itself up through a daisy, and waves. The watering can does not worry it: it has a raincoat.</summary>
[Resource("Arenas/Mole")]
sealed class Mole : Belonging<MoleModel>
{
    protected override Vector3 Size => new(5.6f, 3.6f, 5.2f);
    protected override string Head => MoleModel.Head;
}
