/*
 * Shapes the elephant and the jet of water it squirts. Draw sets the legs on the ground, leans the
 * body back and hangs the head on it. DrawHead answers where the trunk ends after all those turns,
 * and DrawWater, with the unturned pen of Draw, spans the arc from there to Flame. So the water
 * stays joined to the trunk when the pose changes.
 */
using Game.Battlefield.Belongings;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>A pink elephant in a fireman's helmet. It faces z, leans back to be seen from above, and squirts at a flame far to its right.</summary>
sealed class FireElephantModel : Model
{
    /// <summary>
    /// In degrees, for body, arms and head; the legs keep to the ground.
    /// </summary>
    const float Lean = 44;

    /// <summary>Where the water bursts.</summary>
    static readonly Vector3 Flame = new(15.6f, 8.6f, -0.8f);

    static readonly Paint Plush = new(0xFF9CC4, 0.02f, glow: 0.36f), Light = new(0xFFE6F0, 0.02f, glow: 0.3f), Pink = new(0xFF5F9E, 0.02f, glow: 0.2f),
        Helmet = new(0xFFC61E, 0.5f, glow: 0.12f), Badge = new(0x8A4FC0, 0.3f, glow: 0.1f), Star = new(0xFFFFFF, 0.3f, glow: 0.4f),
        Water = new(0x3CB4FF, 0.8f, glow: 0.4f), Shine = new(0xFFFFFF, 0.8f, glow: 0.8f);

    /// <summary>
    /// Half the head's width, height and depth. Mouth, cheeks and eyes are placed by it as well, so
    /// they keep to the surface when it changes.
    /// </summary>
    static readonly Vector3 Head = new(2.3f, 2, 1.9f);

    protected override Baking Baking => Baking.Toy with { Reach = 1.2f, Darkest = 0.6f, Zenith = 0.08f };

    protected override void Draw(Pen pen)
    {
        pen.OnBothSides(static side =>
        {
            side.In(Plush).Bolster(14, (new(0.9f, 0.9f, 0.2f), 1), (new(1.7f, 0.9f, 1.55f), 0.98f));
            side.Along(new(1.8f, 1.05f, 2.05f), new(0.1f, 1, 0.72f)).At(default, scale: 1.12f).ElephantFoot(Plush, Pink);
        });
        var body = pen.At(new(0, 0.5f, 0), turn: new(-Lean, 0, 0));
        body.In(Plush).Egg(new(0, 1.3f, 0), new(2, 1.95f, 1.5f), segments: 22);
        body.In(Light).Bump(new(0, 1.05f, 0.8f), new(1.35f, 1.4f, 0.95f), segments: 24);
        body.OnBothSides(static side => side.In(Plush).Bolster(14, (new(1.3f, 2.2f, 0.3f), 0.62f), (new(2.4f, 1.7f, 0.8f), 0.6f), (new(3, 2, 1.2f), 0.66f)));
        // The water gets the outer pen, since both of its ends are places in the model. Flame is
        // fixed there: whoever moves, turns or scales this figure or the Firebug in Catapult must
        // see that the jet still meets the match.
        DrawWater(pen, DrawHead(body.At(new(0, 4.2f, 0.3f), turn: new(-8, 18, 4))));
    }

    /// <summary>Answers where its trunk ends.</summary>
    static Vector3 DrawHead(Pen pen)
    {
        Vector3 end = new(4.6f, 1.7f, 2);
        pen.In(Plush).Egg(default, Head, segments: 32);
        pen.At(default, turn: new(0, -8, 0)).Laugh(Head, half: 1.05f, height: -1, deep: 0.86f);
        // It thins from 0.68 to 0.45 and widens to 0.54 at its mouth. The last point is the one
        // that is answered below, so trunk and water meet.
        pen.In(Plush).Bolster(16, (new(0, 0, 1.3f), 0.68f), (new(0.25f, -0.3f, 2.2f), 0.58f), (new(1.3f, -0.75f, 2.7f), 0.53f), (new(2.7f, -0.8f, 2.7f), 0.5f),
            (new(3.9f, -0.35f, 2.5f), 0.47f), (new(4.5f, 0.6f, 2.2f), 0.45f), (end, 0.54f));
        pen.OnBothSides(static side =>
        {
            side.At(new(2.9f, 0.1f, -0.5f), turn: new(0, 14, -8), scale: 0.92f).ElephantEar(Plush, Pink);
            side.OnFront(Head, 1.74f, -0.42f).In(Pink).Egg(default, new(0.4f, 0.1f, 0.28f), segments: 16);
        });
        // Sunk by 0.4 into the head. Both look towards +x, where the flame is: the sideways part
        // is 0.35 - 0.12 = 0.23 for one and 0.47 for the other.
        foreach (var eye in new[] { -1, 1 })
            pen.Along(Head.Front(eye * 0.95f, 0.56f) - new Vector3(0, 0, 0.4f), new(eye * 0.12f + 0.35f, 0.2f, 1)).Eye(0.72f, segments: 24);
        DrawHelmet(pen.At(new(0, 1.3f, -0.15f), turn: new(-16, 0, 0)));
        return pen.At(end).Place;
    }

    /// <summary>With a wide brim, a comb, and a badge.</summary>
    /// <param name="pen">In the middle of its brim.</param>
    static void DrawHelmet(Pen pen)
    {
        // Pairs of radius and height: out under the brim to 2.6, back in, and up to the crown,
        // where radius 0 closes it.
        pen.In(Helmet).Lathe(40, (2.1f, 0), (2.55f, -0.12f), (2.6f, 0), (2.05f, 0.25f), (1.95f, 0.7f), (1.6f, 1.25f), (0.9f, 1.6f), (0, 1.7f));
        pen.In(Helmet).Bolster(14, (new(0, 1.45f, 0.8f), 0.26f), (new(0, 1.7f, 0), 0.32f), (new(0, 1.4f, -1), 0.26f));
        // Here y points out of the helmet's front, so the star, 0.19 along it, lies before the
        // disc.
        var badge = pen.Along(new(0, 0.6f, 1.85f), new(0, 0.35f, 1));
        badge.In(Badge).Disc(default, Vector3.UnitY, 0.78f, 0.16f, segments: 26);
        badge.At(new(0, 0.19f, 0), turn: new(0, 90, 0)).In(Star).Star(0.62f, square: 1);
    }

    /// <summary>It rises, falls on the flame, and splashes on.</summary>
    static void DrawWater(Pen pen, Vector3 nozzle)
    {
        const int Steps = 16;
        // How far the arc rises above the straight line at half way: 4 * share * (1 - share) is 1
        // there and 0 at both ends, which therefore stay on trunk and flame.
        const float Rise = 4.8f;
        (Vector3 Place, float Radius)[] jet = [.. from i in Enumerable.Range(0, Steps + 1) let share = (float)i / Steps
            select (Vector3.Lerp(nozzle, Flame, share) + new Vector3(0, 4 * Rise * share * (1 - share), 0), 0.24f + 0.12f * share)];
        // A streak along the jet, two points shorter at each end. It is shifted by 0.92 of the
        // radius and 0.3 thick, so it comes out of the water's surface.
        pen.In(Shine).Bolster(8, [.. from part in jet[2..^2] select (part.Place + part.Radius * new Vector3(0, 0.6f, 0.7f), 0.3f * part.Radius)]);
        pen = pen.In(Water);
        pen.Bolster(12, jet);
        foreach (var (place, radius) in new[] { (new Vector3(0.9f, 0.5f, -0.5f), 0.2f), (new(1.3f, 0, 0.3f), 0.28f), (new(-0.5f, -0.6f, 0.9f), 0.2f) })
            pen.Ball(Flame + place, radius, segments: 16);
    }
}
