using static Game.Presentation.Paints;

namespace Game.Tanks.T100;

/// <summary>The sea of a puppet theatre: boards that are planks on one side, and waves on the other.</summary>
static class StageWaves
{
    /// <summary>Metres from crest to crest.</summary>
    const float Pitch = 0.4f;

    /// <summary>A crest, which leans back: along the board, and up.</summary>
    static readonly Vector2[] Crest = [new(0.23f, 0), new(0.2f, 0.13f), new(0.09f, 0.26f), new(-0.12f, 0.36f), new(-0.16f, 0.35f), new(-0.23f, 0)];

    static readonly Paint Deep = new(0x1F86B4, 0.35f) { Sway = 0.025f }, Shallow = new(0x45C4D6, 0.35f) { Sway = 0.025f },
        Foam = new(0xF4FCFF, 0.2f) { Sway = 0.025f }, Back = Wood with { Sway = 0.025f };

    /// <summary>The crests are white.</summary>
    static Color Froth(Vector3 point, Color paint) => Color.Lerp(paint, Foam.Color, Ease.Smooth(Math.Clamp(point.Y / 0.2f - 0.7f, 0, 1)));

    extension(Pen boards)
    {
        /// <summary>Draws them along z, with y up to the crests.</summary>
        /// <param name="side">1 if the sea is on the side of +x, -1 if it is on the other.</param>
        public void Waves(int count, int side)
        {
            var sea = boards.Shaded(Froth);
            for (var i = 0; i < count; i++)
            {
                var z = (i - (count - 1) / 2f) * Pitch;
                boards.In(Back).Board(z, side * -0.02f, 0);
                sea.In(Foam).Board(z, 0, side * 0.012f);
                sea.In(Deep).Board(z, 0, side * 0.022f, size: 0.82f);
                if (i == 0)
                    continue;
                sea.In(Foam).Board(z - Pitch / 2, 0, side * 0.032f, size: 0.72f);
                sea.In(Shallow).Board(z - Pitch / 2, 0, side * 0.042f, size: 0.6f);
            }
        }

        void Board(float z, float back, float front, float size = 1) => boards.Convex(0.004f,
            [.. from x in new[] { back, front } from point in Crest select new Vector3(x, point.Y * size, z + point.X * MathF.Min(1, size + 0.12f))]);
    }
}
