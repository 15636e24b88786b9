/*
 * Builds a numbered ruler and keeps a peg on it level with the floor chosen in the design scene.
 * Build hands the peg to the component, whose OnUpdate reads the floor each frame and glides the
 * peg there. Marks and peg both reckon in Level, so they stay in line.
 */
using Game.Battlefield.Scenery;

namespace Game.Workshop.Design;

/// <summary>A wooden ruler that stands at the corner of the mat. A clothes peg on it shows on which floor one builds.</summary>
sealed class FloorRuler : VComponent
{
    const float Level = CMapCommon.RECT_HEIGHT;

    /// <summary>Share of the way that the peg makes in a second.</summary>
    const float Pace = 12;

    public required SceneObject Peg { get; init; }

    public static SceneObject Build(Vector3 at) => new("ruler", at: at)
    {
        Model.Of<RulerModel>().Stand(),
        new("peg", out var peg) { Model.Of<PegModel>().Stand() },
        new FloorRuler { Peg = peg },
    };

    protected override void OnUpdate()
    {
        var floor = CMapDesignSceneModule.Instance?.Floor;
        Peg.SetActive(floor != null);
        // Each frame covers a share of what is left: at 60 frames a second 12 / 60, a fifth. The
        // cap at 1 keeps a frame longer than a twelfth of a second from overshooting.
        if (floor is { } level)
            Peg.LocalPosition = Vector3.Lerp(Peg.LocalPosition, new(0, (level + 0.5f) * Level, 0), MathF.Min(1, Pace * Time.RealDelta));
    }

    sealed class RulerModel : Model
    {
        const float Height = CMapCommon.MAX_Y_COUNT * Level, Width = 1.5f;

        static readonly Paint Beech = new(0xE8C88C, 0.12f), Ink = new(0x54402A, 0), Steel = new(0xA9B4BF, 0.5f);

        protected override void Draw(Pen pen)
        {
            pen.In(Beech).Box(0, Height / 2, 0, Width, Height + 0.6f, 0.16f, 0.04f);
            pen.In(Steel).Box(Width / 2, Height / 2, 0, 0.08f, Height + 0.6f, 0.2f, 0.02f);
            for (var level = 0; level < CMapCommon.MAX_Y_COUNT; level++)
            {
                // Long marks lie at the borders of floors, short ones half a floor higher, where
                // the peg stops. The board's front is at z -0.08, so the ink lies right on it.
                pen.In(Ink).Box(Width * 0.2f, level * Level, -0.085f, Width * 0.6f, 0.07f, 0.01f, 0);
                pen.In(Ink).Box(Width * 0.32f, (level + 0.5f) * Level, -0.085f, Width * 0.36f, 0.05f, 0.01f, 0);
                pen.At(-Width * 0.18f, (level + 0.5f) * Level, -0.09f).In(Ink).Write($"{level + 1}", 0.62f, 0.09f);
            }
        }
    }

    sealed class PegModel : Model
    {
        static readonly Paint Red = new(0xD8433A, 0.2f), Wire = new(0xB9C4CF, 0.6f);

        protected override void Draw(Pen pen)
        {
            foreach (var side in new[] { -1, 1 })
                pen.At(new(0.4f, 0, side * 0.2f), turn: new(0, side * 5, 0)).In(Red).Box(0.5f, 0, 0, 2.9f, 0.5f, 0.18f, 0.05f);
            pen.In(Wire).Hoop(new(0.9f, 0, 0), Vector3.UnitX, 0.32f, 0.07f);
        }
    }
}
