namespace Game.Garage.Home.House;

/// <summary>The light that falls from a room onto the table, wider and wider. The origin is that of the room.</summary>
sealed class SpotModel : Model
{
    const int Layers = 6;

    protected override Baking Baking => Baking.None;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < Layers; i++)
        {
            var (near, far, end, height) = (0.95f - i * 0.09f, 2.9f - i * 0.3f, -8.6f + i * 0.9f, 0.01f + i * 0.003f);
            var light = pen.Piece("layer").In(new Paint(0xFFC98A, glow: 1));
            int[] around = [.. new Vector3[] { new(-near, height, -0.4f), new(near, height, -0.4f), new(far, height, end), new(-far, height, end) }.Select(corner => light.Corner(corner, Vector3.UnitY))];
            light.Quad(around[0], around[1], around[2], around[3]);
            light.Quad(around[3], around[2], around[1], around[0]);
        }
    }
}
