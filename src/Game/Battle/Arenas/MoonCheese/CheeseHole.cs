using Game.Devices.Wormholes;

namespace Game.Battle.Arenas.MoonCheese;

/// <summary>A wormhole that is a hole in cheese, and goes deeper than the others.</summary>
[Resource("Arenas/CheeseHole")]
sealed class CheeseHole : WormholeTemplate
{
    protected override Model Hole => Model.Of<HoleModel>();

    /// <summary>Dark, with a rind that shines a little.</summary>
    sealed class HoleModel : Model
    {
        protected override void Draw(Pen pen)
        {
            pen.In(0x1E1620, gloss: 0).Disc(default, Vector3.UnitY, 1.42f, 0.03f, segments: 32);
            pen.In(0xF7D56A, gloss: 0.3f).Hoop(new(0, 0.03f, 0), Vector3.UnitY, 1.55f, 0.2f, segments: 36);
        }
    }
}
