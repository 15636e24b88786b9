using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>He has folded himself a plane of paper, and throws up his hands in it. It flies to where he looks, and a little to the side, so that one sees both wings.</summary>
sealed class PaperPilotModel : GreatJackModel
{
    /// <summary>How high the wings are, in metres.</summary>
    const float High = 1.7f;

    static readonly Paint Sunny = new(0xFFFFFF, 0.05f, glow: 0.3f), Shady = new(0xC2DAF2, 0.05f, glow: 0.15f), Shade = new(0x9FC0E6, 0.05f, glow: 0.12f), Keel = new(0x7FA6D8, 0.05f, glow: 0.1f),
        Purple = new(0x8A4FC0, 0.08f, glow: 0.1f), Gold = new(0xFFC933, 0.2f, glow: 0.2f), Dark = new(0x33223E, 0);

    protected override float Glance => 30;

    protected override void DrawHome(Pen pen)
    {
        DrawPlane(pen.At(new(0, High, -0.6f), turn: new(0, 194, 0)));
        pen.In(Dark).Disc(new(0, High - 0.1f, 0.1f), Vector3.UnitY, 1, 0.3f, segments: 32);
        pen.In(Gold).Hoop(new(0, High + 0.2f, 0.1f), Vector3.UnitY, 1, 0.17f, segments: 36);
    }

    /// <param name="pen">It flies along its z.</param>
    static void DrawPlane(Pen pen)
    {
        const float Sheet = 0.07f;
        Vector3 nose = new(0, 0, 4), keel = new(0, 0.2f - High, -3);
        foreach (var (side, paper, flap) in new[] { (-1, Shady, Shade), (1, Sunny, Shady) })
        {
            Vector3 inner = new(side * 0.35f, 0, -3.4f), tip = new(side * 4.9f, 0.9f, -3.6f), crease = Vector3.Lerp(inner, tip, 0.4f);
            Fold(paper, nose, crease, tip);
            Fold(flap, nose, inner, crease);
            Fold(Keel, nose, inner, keel);
            var roundel = pen.Along(0.24f * nose + 0.2f * inner + 0.56f * tip, side * Vector3.Cross(tip - nose, inner - nose));
            roundel.In(Purple).Disc(default, Vector3.UnitY, 0.8f, 0.03f, segments: 32);
            roundel.At(0, 0.05f, 0).In(Gold).Star(0.64f, square: 2);
        }

        void Fold(Paint paper, params Vector3[] corners) => pen.In(paper).Convex(0, corners.SelectMany(static corner => new[] { corner, corner - new Vector3(0.02f, Sheet, 0) }));
    }
}
