/*
 * Builds the front half of the dog out of rounded shapes whose places are fixed numbers. Draw
 * turns the pen round once, then lays the jumper, the forelegs and the head on that turned pen, so
 * all of them share one frame. DrawJumper takes its stripes from the caller, while DrawHead places
 * everything relative to the middle of the skull.
 */
using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E7;

/// <summary>A sausage dog in a striped jumper that looks out of a hole, and laughs at its own <see cref="DachshundEndModel"/>, which still kicks in another. It
/// leans back, for one looks down on it.</summary>
sealed class DachshundModel : Model
{
    public const string Head = "head";

    /// <summary>In degrees: how far its head leans back, and how far it looks aside.</summary>
    const float Lean = 52, Aside = 36;

    /// <summary>
    /// DachshundMatModel paints its stripes with Ear, Yellow and Cream, so a change to these shows
    /// there too.
    /// </summary>
    internal static readonly Paint Fur = new(0xB0662C, 0.05f, glow: 0.16f), Ear = new(0x70381A, 0.05f, glow: 0.1f), Tan = new(0xFFC27A, 0.05f, glow: 0.2f), Pads = new(0xFF9AA8, 0.1f, glow: 0.15f),
        Yellow = new(0xFFC81E, 0.03f, glow: 0.18f), Cream = new(0xFFF6E0, 0.03f, glow: 0.25f);
    static readonly Paint Black = new(0x2A2030, 0.6f), White = new(0xFFFFFF, 0.5f, glow: 0.4f), Mouth = new(0x8E1F3F, 0.1f), Tongue = new(0xFF7F9C, 0.25f, glow: 0.2f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.3f, Darkest = 0.6f, Zenith = 0.1f };

    protected override void Draw(Pen pen)
    {
        var dog = pen.At(default, turn: new(0, 180, 0));
        DrawJumper(dog, default, new(0, 1.1f, -0.5f), new(0, 2.2f, -1.2f), new(0, 3.2f, -2));
        dog.OnBothSides(static side =>
        {
            side.In(Cream).Bolster(14, (new(1.3f, 2.2f, -0.4f), 0.6f), (new(2, 1.4f, 0.7f), 0.62f));
            side.Along(new(2.15f, 1, 1.5f), new(0.1f, 0.7f, 0.6f)).In(Tan).Egg(default, new(0.85f, 0.62f, 0.95f), segments: 18);
        });
        // The lean comes before the look aside, so the head turns about its own tilted axis. The
        // scale reaches only the head: its skull of 1.85 to the side becomes about 2.4.
        DrawHead(dog.Piece(Head, at: new(0, 4.3f, -2.6f)).At(default, turn: new(-Lean, 0, 0)).At(default, turn: new(0, Aside, -4), scale: 1.3f));
    }

    /// <summary>One thick stripe upon another.</summary>
    internal static void DrawJumper(Pen pen, params ReadOnlySpan<Vector3> stripes)
    {
        // Even places are yellow and odd ones cream, so three stripes give yellow, cream, yellow.
        for (var i = 0; i < stripes.Length; i++)
            pen.In(i % 2 == 0 ? Yellow : Cream).Egg(stripes[i], new(1.95f, 1.2f, 1.85f), segments: 28);
    }

    /// <summary>It looks along z.</summary>
    static void DrawHead(Pen pen)
    {
        pen.In(Fur).Egg(new(0, 0.25f, 0), new(1.85f, 1.9f, 1.6f), segments: 34);
        pen.In(Fur).Bolster(26, (new(0, -0.15f, 0.8f), 1.2f), (new(0, -0.3f, 2.2f), 0.92f), (new(0, -0.25f, 3.1f), 0.78f));
        pen.In(Black).Egg(new(0, 0.1f, 3.85f), new(0.56f, 0.42f, 0.42f), segments: 24);
        pen.In(White).Ball(new(0.1f, 0.42f, 3.95f), 0.1f, segments: 8);
        // Mouth and tongue hang on this tilted pen as well, so another angle opens the jaw with
        // all that lies in it.
        var jaw = pen.At(new(0, -0.75f, 0.6f), turn: new(46, 0, 0));
        jaw.In(Tan).Bolster(20, (default, 1.15f), (new(0, -0.1f, 1.3f), 0.98f), (new(0, 0, 2.2f), 0.8f));
        jaw.In(Mouth).Bolster(20, (new(0, 0.35f, 0.2f), 1.05f), (new(0, 0.3f, 1.3f), 0.86f), (new(0, 0.22f, 2.15f), 0.68f));
        jaw.In(Tongue).Bolster(14, (new(0, 0.8f, 0.8f), 0.5f), (new(0, 0.72f, 1.6f), 0.54f), (new(0, 0.55f, 2.4f), 0.5f));
        pen.OnBothSides(static side =>
        {
            side.In(Ear).Bolster(20, (new(1.2f, 1.05f, -0.3f), 0.45f), (new(2, 0.4f, -0.3f), 0.62f), (new(2.3f, -1, -0.1f), 0.78f), (new(2.3f, -2.1f, 0.1f), 0.72f));
            side.In(Tan).Bolster(12, (new(0.4f, 1.85f, 1), 0.17f), (new(0.9f, 1.98f, 0.75f), 0.25f), (new(1.4f, 1.7f, 0.6f), 0.17f));
        });
        // A mirrored pair would look symmetrically: here x is 0.15 for one eye and -0.05 for the
        // other, so both glance slightly the same way.
        foreach (var side in new[] { -1, 1 })
            pen.Along(new(0.78f * side, 0.8f, 1.15f), new(0.1f * side + 0.05f, -0.05f, 1)).Eye(0.86f);
    }
}
