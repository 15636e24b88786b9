namespace Game.Garage.Home.House;

/// <summary>The shine around a cube that stands in a window.</summary>
sealed class HaloModel : Model
{
    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < 4; i++)
            pen.In(new Paint(0xB27BFF, glow: 1)).Disc(new(0, 0.26f, -0.34f - i * 0.01f), -Vector3.UnitZ, 0.81f - i * 0.13f, 0.004f, segments: 24);
    }
}
