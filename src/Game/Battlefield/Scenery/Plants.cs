/*
 * Builds plants and small ground cover out of lathes, blobs and single triangles. For a plant, the
 * caller first moves the pen with At and then calls Grow, which chooses the shape by kind and
 * theme; Tuft, Flowers and Pebble take a place instead and work with the pen as it is. Seeds and
 * indices feed the noise and the dents, and shading by height or distance from the stem gives
 * leaves their light and dark parts.
 */
using static Engine.Animation.Ease;

namespace Game.Battlefield.Scenery;

/// <summary>Draws what grows on a battlefield.</summary>
static partial class Plants
{
    const uint Bark = 0x8A5A38;

    /// <summary>The clumps of leaves of a tree.</summary>
    static readonly (Vector3 Centre, float Radius)[] Crown =
    [
        (new(0, 1.75f, 0), 0.70f), (new(0.52f, 1.42f, 0.14f), 0.46f), (new(-0.42f, 1.48f, 0.36f), 0.48f), (new(-0.16f, 1.42f, -0.5f), 0.48f),
        (new(0.36f, 1.5f, -0.4f), 0.40f), (new(0.14f, 1.55f, 0.52f), 0.40f), (new(-0.52f, 1.5f, -0.12f), 0.42f), (new(0.08f, 2.2f, 0.06f), 0.46f),
    ];

    /// <summary>Where it stands on its map, turned and as large as it is.</summary>
    public static Pen At(this Pen pen, Plant plant) =>
        pen.At(plant.Place, turn: new(0, plant.Kind == PlantKind.Thicket ? plant.Seed % 4 * 90 : plant.Seed * 57, 0), scale: plant.Size);

    /// <param name="pen">See <see cref="At"/>.</param>
    public static void Grow(this Pen pen, Plant plant, Theme theme)
    {
        // The cases for hot themes must come before the plain ones of the same kind. Bushes,
        // thickets and boulders keep their shape in every theme.
        switch (plant.Kind)
        {
            case PlantKind.Tree when theme.IsHot: pen.Palm(plant.Seed); break;
            case PlantKind.Pine when theme.IsHot: pen.Cactus(plant.Seed); break;
            case PlantKind.Tree: pen.Tree(plant.Seed, theme); break;
            case PlantKind.Pine: pen.Pine(theme); break;
            case PlantKind.Bush: pen.Bush(plant.Seed, theme); break;
            case PlantKind.Thicket: pen.Thicket(plant.Seed, theme); break;
            case PlantKind.Boulder: pen.Boulder(plant.Seed, theme); break;
        }
    }

    /// <summary>Where snow lies on the leaves, one sees green only below it.</summary>
    static Color Snowed(Theme theme, Color leaves, float height) => theme.IsSnowy ? Color.Lerp(theme.Needles[0], leaves, height) : leaves;

    /// <summary>A round crown with a dark skirt and a sunny top.</summary>
    static void Tree(this Pen pen, int seed, Theme theme)
    {
        // The trunk ends at 1.4 m, inside the lowest part of the middle clump, so its open end is
        // hidden.
        pen.In(Bark, gloss: 0).Lathe(9, (0.26f, 0), (0.17f, 0.15f), (0.13f, 0.5f), (0.10f, 1.4f));
        var tones = seed % 5 == 0 ? theme.LeavesTurned : theme.Leaves;
        var crown = pen.Shaded((place, leaves) => Snowed(theme, leaves, Between(0.9f, 2.1f, place.Y)) * (0.74f + 0.42f * Between(0.9f, 2.7f, place.Y)));
        for (var i = 0; i < Crown.Length; i++)
        {
            var (centre, radius) = Crown[i];
            var clump = crown.In(new Paint(tones[i % tones.Length], Gloss: 0, Sway: 0.1f));
            clump.Blob(centre, new(radius, radius * 0.88f, radius), dents: 0.2f, dentSize: 3.4f, seed: seed * 5 + i);
        }
    }

    /// <summary>Four skirts with light tips.</summary>
    static void Pine(this Pen pen, Theme theme)
    {
        pen.In(Bark, gloss: 0).Lathe(8, (0.22f, 0), (0.14f, 0.2f), (0.1f, 1));
        for (var i = 0; i < 4; i++)
        {
            // Skirts get smaller and higher: radius 1 at 0.65 m, then 0.8 at 1.17 m, up to 0.4 at
            // 2.21 m. Each is 0.95 m tall and so covers the foot of the next. The turn, in
            // radians, shifts the waves so that they don't line up.
            var (radius, foot, turn) = (1 - i * 0.2f, 0.65f + i * 0.52f, i * 2);
            var skirt = pen.Shaded((place, needles) =>
                Color.Lerp(needles * 0.82f, theme.NeedleTips, 0.75f * Between(0.55f, 1.05f, new Vector2(place.X, place.Z).Length() / radius)));
            skirt.In(new Paint(theme.Needles[i % theme.Needles.Length], Gloss: 0, Sway: 0.08f)).Lathe(20,
                (angle, height) => height < foot + 0.1f ? 1 + 0.1f * MathF.Sin(angle * 8 + turn) : 1,
                (radius * 0.2f, foot + 0.12f), (radius * 0.94f, foot - 0.05f), (radius, foot + 0.04f), (radius * 0.74f, foot + 0.22f),
                (radius * 0.36f, foot + 0.55f), (0, foot + 0.95f));
        }
    }

    static void Bush(this Pen pen, int seed, Theme theme)
    {
        var leaves = pen.Shaded((place, leaves) => Snowed(theme, leaves, Between(0.1f, 0.7f, place.Y)) * (0.8f + 0.3f * Between(0, 0.9f, place.Y)));
        // The three radii differ, and as the seed is made from them, so do the dents.
        Ball(new(0, 0.35f, 0), 0.62f, 0);
        Ball(new(0.5f, 0.24f, 0.2f), 0.42f, 1);
        Ball(new(-0.35f, 0.22f, 0.38f), 0.38f, 0);

        void Ball(Vector3 centre, float radius, int tone) => leaves.In(new Paint(theme.Leaves[tone % theme.Leaves.Length], Gloss: 0, Sway: 0.05f))
            .Blob(centre, new(radius, radius * 0.82f, radius), seed: seed + (int)(radius * 100));
    }

    /// <summary>Fills its cell, and is higher than a tank.</summary>
    static void Thicket(this Pen pen, int seed, Theme theme)
    {
        const int Row = 3;
        var leaves = pen.Shaded((place, leaves) => Snowed(theme, leaves, Between(0.5f, 1.5f, place.Y)) * (0.6f + 0.44f * Between(0.3f, 1.7f, place.Y)));
        // A grid of three by three: the remainder gives the place across, the quotient the one
        // ahead, both from -1 to 1. Each clump is shifted by up to 0.2 m, so that the grid doesn't
        // show.
        for (var i = 0; i < Row * Row; i++)
        {
            var (aside, ahead, pick) = (Noise.Pick(i, seed) - 0.5f, Noise.Pick(seed, i) - 0.5f, Noise.Pick(i, seed, 5));
            var radius = 0.62f + 0.2f * pick;
            Clump(new((i % Row - 1) * 0.98f + aside * 0.4f, 0.55f + 0.25f * pick, (i / Row - 1) * 0.98f + ahead * 0.4f), radius, i);
            // Some clumps carry a smaller one. Its shifts are swapped, so it seldom sits straight
            // above: a pick of 0.5 gives a radius of 0.72 below and about 0.45 above, at 1.35 m.
            // Adding 9 keeps its number apart from the lower ones.
            if (pick > 0.35f)
                Clump(new((i % Row - 1) * 0.8f - ahead * 0.7f, 1.2f + 0.3f * pick, (i / Row - 1) * 0.8f + aside * 0.7f), radius * 0.62f, i + Row * Row);
        }

        // Numbers run from 0 to 17, below the factor 31, so no two clumps of different thickets
        // share a seed. The theme must have at least two leaf colours, as about a quarter take the
        // second.
        void Clump(Vector3 centre, float radius, int number) => leaves
            .In(new Paint(theme.Leaves[Noise.Pick(number, seed, 3) < 0.75f ? 0 : 1], Gloss: 0, Sway: 0.07f))
            .Blob(centre, new(radius, radius * 0.92f, radius), dents: 0.28f, dentSize: 3.4f, seed: seed * 31 + number);
    }

    static void Boulder(this Pen pen, int seed, Theme theme)
    {
        pen.In(new Paint(theme.StoneLight, 0.04f)).Blob(new(0, 0.42f, 0), new(0.95f, 0.7f, 0.8f), dents: 0.3f, dentSize: 1.3f, seed: seed);
        // The small stone leans into the flank of the large one; the next seed gives it dents of
        // its own.
        pen.In(new Paint(theme.StoneDark, 0.04f)).Blob(new(0.85f, 0.16f, 0.45f), new(0.4f, 0.3f, 0.36f),
            fineness: 1, dents: 0.3f, dentSize: 1.3f, seed: seed + 1);
    }

    /// <summary>Five blades of grass.</summary>
    /// <param name="ground">The colour of the ground there.</param>
    public static void Tuft(this Pen pen, Vector3 place, float size, Color ground, int seed)
    {
        // Fewer blades at detail 2; those left are the same as the first three otherwise, since
        // each depends on its index and the seed only.
        for (var i = 0; i < (pen.Detail == 2 ? 3 : 5); i++)
        {
            // 1.256 radians is a fifth of a circle; the pick turns each blade a bit further.
            var (sine, cosine) = MathF.SinCos(i * 1.256f + Noise.Pick(seed, i));
            var outwards = new Vector3(cosine, 0, sine) * size;
            var (foot, aside) = (place + outwards * 0.03f, new Vector3(-outwards.Z, 0, outwards.X) * 0.036f);
            var tip = place + outwards * 0.11f + new Vector3(0, (0.16f + 0.14f * Noise.Pick(i, seed)) * size, 0);
            // The foot is nearly as dark as the ground and its normals point up, so the blade
            // seems to grow out of it. Only the tip sways, which keeps the foot in place.
            var dark = pen.In(new Paint(ground * 0.92f, Gloss: 0));
            var (left, right) = (dark.Corner(foot - aside, Vector3.UnitY), dark.Corner(foot + aside, Vector3.UnitY));
            var top = pen.In(new Paint(ground * 1.3f, Gloss: 0, Sway: 0.06f)).Corner(tip, Vector3.UnitY);
            pen.Triangle(left, top, right);
            // Again the other way round, so that the blade shows from both sides.
            pen.Triangle(left, right, top);
        }
    }

    /// <summary>A handful of small heads, close together.</summary>
    public static void Flowers(this Pen pen, Vector3 place, Color color, int seed)
    {
        for (var i = 0; i < (pen.Detail == 2 ? 2 : 4); i++)
        {
            // Heads lie within 0.4 m of the place along either axis.
            var at = place + new Vector3(Noise.Pick(seed, i) - 0.5f, 0, Noise.Pick(i, seed) - 0.5f) * 0.8f;
            pen.In(new Paint(color, 0)).At(at).Lathe(6, (0.065f, 0.07f), (0, 0.11f));
        }
    }

    public static void Pebble(this Pen pen, Vector3 place, float size, int seed, Color color) =>
        pen.In(new Paint(color, 0.05f)).Blob(place + new Vector3(0, 0.02f, 0), new Vector3(0.1f, 0.06f, 0.085f) * size, fineness: size > 1 ? 1 : 0, dentSize: 1.3f,
            seed: seed);
}
