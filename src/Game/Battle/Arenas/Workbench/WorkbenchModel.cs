/*
 * Draws the workbench arena through the overrides of ToyGround: floor cells, things, ramps, and
 * the room round them. DrawThing sorts each thing by edge, stuff, height and length, and passes
 * its size to one of the static painters, which fit their shapes to it. DrawRoom lays the bench,
 * the table below, the court and the seeds. Variety comes from the thing's seed and from Noise,
 * and flat layers lie a few millimetres apart, because surfaces at one height would flicker.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.Workbench;

/// <summary>A cutting mat with a court on it, rulers round it, and spirit levels, offcuts, pencils and tins upon it. On the rulers lie sunflower seeds.</summary>
class WorkbenchModel(BattleMap map) : ToyGround(map)
{
    protected static readonly Color Beech = Color.Hex(0xC99A6A), Pine = Color.Hex(0xE2C08A), Walnut = Color.Hex(0x8E6244);
    protected static readonly Paint Steel = new(0xB9C0C8, 0.55f);
    static readonly Color Mat = Color.Hex(0x7F66CC);
    static readonly Paint Grid = new(0x927ADA, 0), Chalk = new(0xF7F3E8, 0), Court = new(0xA287EA, 0.04f), Key = new(0xF2B84A, 0.04f),
        Rule = new(0xEFCB7C, 0.05f), Ink = new(0x6A5434, 0.05f), Grip = new(0x1F8A7C, 0.25f), Lead = new(0x4A4A50, 0.3f), Vial = new(0xC8E060, 0.5f);
    static readonly uint[] Pencils = [0xE88A34, 0x3F8A66, 0xF2C23A], Tins = [0x3F9A8A, 0xE88A34, 0x6F9E58];

    /// <summary>
    /// DrawTin makes one round tin of radius 1.44 however wide its thing is, so stone stays at 1;
    /// the other painters stretch with size.X.
    /// </summary>
    protected override int LongestOf(Stuff stuff) => stuff == Stuff.Stone ? 1 : 6;

    /// <summary>A thin line goes round each cell.</summary>
    protected override void DrawFloor(Pen pen, int x, int z)
    {
        // Sheet and lines share the cell without overlap. Each cell draws only its lines at low x
        // and low z; its neighbours supply the other two. Adding the cell's place to the noise
        // lets the shading run on across the seams.
        const float Line = 0.08f, Clear = Cell - Line;
        pen.In(new Paint(Mat, 0.03f)).Shaded((place, mat) => mat * (0.94f + 0.1f * Noise.Smooth((place + new Vector3(x, 0, z) * Cell) * 0.4f))).At(Line / 2, 0, Line / 2).Sheet(Clear, Clear, 0.75f);
        pen.At(0, 0, -Clear / 2).In(Grid).Sheet(Cell, Line, 1);
        pen.At(-Clear / 2, 0, Line / 2).In(Grid).Sheet(Line, Clear, 1);
    }

    protected override void DrawThing(Pen pen, Thing thing)
    {
        var size = thing.Size;
        // The order matters: an edge is a rule whatever its stuff, and stone is a tin whatever its
        // height. Of the rest, high ones longer than two cells become levels, high ones of just
        // two cells offcuts, and low ones pencils. Seeds must not be negative, or the remainder
        // would be no valid index.
        if (thing.IsEdge)
            DrawRule(pen, size);
        else if (thing.Stuff == Stuff.Stone)
            DrawTin(pen, size, Tins[thing.Seed % Tins.Length]);
        else if (size.Y > Block / 2 && size.X > 2 * Cell)
            DrawLevel(pen, size);
        else if (size.Y > Block / 2)
            DrawOffcuts(pen, size, thing.Seed);
        else
            DrawPencil(pen, size, Pencils[thing.Seed % Pencils.Length]);
    }

    protected override void DrawRamp(Pen pen, int seed) => Wedge(pen.In(new Paint(Pine, 0.08f)));

    protected override void DrawRoom(Pen pen)
    {
        // Three high and centred at -1.56, the bench has its top at -0.06, just under the floor.
        // Centred at z 6, it reaches 18 beyond the map on one side and 6 on the other.
        pen.In(new Paint(Beech * 0.85f, 0.08f)).Box(0, -1.56f, 6, Map.Size.X + 12, 3, Map.Size.Y + 24, 0.2f);
        pen.At(0, -24, 0).Boards(Map.Theme.Table);
        DrawCourt(pen);
        foreach (var side in ForBothTeams(pen))
            foreach (var (x, z, turn) in new[] { (3.9f, -6.8f, 70), (3.6f, -10.4f, 20), (4.1f, -14, 55) })
                side.At(new(x - Map.Size.X / 2, Block + 0.5f, z), turn: new(90, turn, 0), scale: 3).SunflowerSeed();
    }

    /// <summary>A ring in the middle, a line between the halves, and a key before each basket.</summary>
    void DrawCourt(Pen pen)
    {
        // From below: court at 0.01, key at 0.02, tops of the chalk lines at 0.022 and of the
        // rings at 0.024.
        const float Line = 0.2f, Middle = 5, Shot = 6.75f;
        pen.At(0, 0.01f, 0).In(Court).Round(Middle);
        Ring(pen.In(Chalk), Middle, share: 1);
        // The outer lines run 7 metres inside the edge of the map.
        var field = Map.Size - new Vector2(14, 14);
        foreach (var side in new[] { 0, 180 })
        {
            // Each pass draws one long line, one short one and half of the middle line; half a
            // turn completes the court. The middle line starts at the ring: with field.Y / 2 at 17
            // it is 12 long round 11, so from 5 to 17. The field must be deeper than the ring.
            var half = pen.At(default, turn: new(0, side, 0));
            half.In(Chalk).Box(0, 0.012f, field.Y / 2, field.X, 0.02f, Line, 0);
            half.In(Chalk).Box(field.X / 2, 0.012f, 0, Line, 0.02f, field.Y, 0);
            half.In(Chalk).Box(0, 0.012f, (field.Y / 2 + Middle) / 2, Line, 0.02f, field.Y / 2 - Middle, 0);
            // The middle of the hoop's cell in Workbench.Drawing. The turn points the pen's z into
            // the court, so key and half ring open that way.
            var basket = half.At(new(2.5f * Cell - Map.Size.X / 2, 0, Cell / 2), turn: new(0, 90, 0));
            basket.At(0, 0.01f, 0).In(Court).Round(Shot, share: 0.5f);
            basket.At(0, 0.02f, 2.2f).In(Key).Sheet(4.4f, 4.4f);
            Ring(basket.In(Chalk), Shot, share: 0.5f);
        }
    }

    static void Ring(Pen pen, float radius, float share)
    {
        const int Steps = 64;
        for (var i = 0; i < share * Steps; i++)
        {
            // Half a step on, the pieces of a half ring end exactly on its diameter. The negative
            // turn keeps each box's x pointing outwards, and the extra 0.02 closes the wedges
            // between boxes at the outer rim.
            var (sine, cosine) = MathF.SinCos(MathF.Tau * (i + 0.5f) / Steps);
            pen.At(new(cosine * radius, 0.014f, sine * radius), turn: new(0, -360 * (i + 0.5f) / Steps, 0)).Box(0, 0, 0, 0.2f, 0.02f, MathF.Tau * radius / Steps + 0.02f, 0);
        }
    }

    /// <summary>A folding rule, with its marks towards the court.</summary>
    static void DrawRule(Pen pen, Vector3 size)
    {
        pen.In(Rule).Box(0, size.Y / 2, 0, size.X - 0.04f, size.Y, size.Z - 0.04f, 0.1f);
        pen.In(Rule).At(0, size.Y + 0.004f, 0).Sheet(size.X - 0.3f, size.Z - 0.3f, 0.5f);
        for (var i = 0; i < size.X; i++)
        {
            // Marks 0, 5, 10 and so on are long. The place below takes off half the length, so
            // long and short ones start on the same line near the edge.
            var length = i % 5 == 0 ? 1.9f : 1;
            pen.At(i + 0.5f - size.X / 2, size.Y + 0.02f, size.Z / 2 - 0.12f - length / 2).In(Ink).Sheet(0.16f, length, 1);
        }
    }

    /// <summary>A spirit level, which has eyes. The bench is nearly even.</summary>
    static void DrawLevel(Pen pen, Vector3 size)
    {
        var (length, depth) = (size.X - 0.1f, size.Z - 0.3f);
        pen.In(Grip).Box(0, size.Y / 2, 0, length - 1.2f, size.Y, depth, 0.14f);
        foreach (var end in new[] { -1, 1 })
        {
            // The grip is 1.2 shorter than the level, which leaves exactly 0.6 for each end.
            pen.In(Lead).Box(end * (length - 0.6f) / 2, size.Y / 2, 0, 0.6f, size.Y, depth, 0.14f);
            var eye = pen.At(end * length * 0.32f, size.Y, 0);
            eye.At(0, 0.012f, 0).In(Chalk).Round(0.95f, square: 1);
            eye.At(0, 0.024f, 0).In(Vial).Round(0.7f, square: 1);
            // Times end, the pupils both shift towards the middle; the glint's 0.14 has no such
            // factor, so it sits on the same side in both eyes.
            eye.At(-0.1f * end, 0.036f, -0.14f).In(Lead).Round(0.4f, square: 1);
            eye.At(0.14f - 0.1f * end, 0.048f, 0.02f).In(Chalk).Round(0.14f, square: 1);
        }
        pen.In(Chalk).Box(0, size.Y, 0, 3.5f, 0.16f, 1.7f, 0.07f);
        pen.In(Vial).Bolster(20, (new(-0.95f, size.Y + 0.1f, 0), 0.5f), (new(0.95f, size.Y + 0.1f, 0), 0.5f));
        // The vial's top is at size.Y + 0.6, so the bubble lies just above it. Scaling comes
        // before moving, or the 0.15 off the middle would be stretched too.
        pen.At(Matrix4x4.CreateScale(1.4f, 1, 1) * Matrix4x4.CreateTranslation(0.15f, size.Y + 0.63f, 0)).In(Chalk).Round(0.26f);
        foreach (var line in new[] { -0.65f, 0.65f })
            pen.In(Lead).Hoop(new(line, size.Y + 0.1f, 0), Vector3.UnitX, 0.5f, 0.05f, segments: 14);
    }

    static void DrawOffcuts(Pen pen, Vector3 size, int seed)
    {
        const int Layers = 3;
        for (var layer = 0; layer < Layers; layer++)
            for (var row = 0; row < 2; row++)
            {
                // Only the top layer varies in length. Swapping the arguments of Pick for the
                // shade below keeps it from following the choice of wood.
                var (wood, shorter) = (Noise.Pick(seed, layer, row) > 0.6f ? Walnut : Pine, layer == Layers - 1 ? 0.25f * Noise.Pick(seed, row) : 0.05f);
                var plank = pen.In(new Paint(wood * (0.92f + 0.14f * Noise.Pick(layer, seed, row)), 0.08f))
                    .Shaded(static (place, color) => color * (0.88f + 0.2f * Noise.Smooth(new(place.X * 0.4f, place.Y * 4, place.Z * 5))));
                var height = size.Y / Layers;
                plank.Box(shorter, (layer + 0.5f) * height, (row - 0.5f) * size.Z / 2, size.X - 0.1f - shorter, height - 0.03f, size.Z / 2 - 0.06f, 0.05f);
                // Only the top layer shows its upper face, so only it gets a sheet, 0.015 above
                // the plank.
                if (layer == Layers - 1)
                    plank.At(shorter, size.Y, (row - 0.5f) * size.Z / 2).Sheet(size.X - 0.4f - shorter, size.Z / 2 - 0.2f, 0.4f);
            }
    }

    /// <summary>A stump of one, with six sides.</summary>
    static void DrawPencil(Pen pen, Vector3 size, uint lacquer)
    {
        const float Tip = 1.7f;
        var radius = size.Y / 2;
        foreach (var side in new[] { -1, 1 })
        {
            // The two lie side by side and point opposite ways. For a size.X of 6, the lacquer
            // ends at 4.3, the wood at 5.35 and the lead at 5.75. Anything shorter than Tip would
            // leave no lacquer.
            var pencil = pen.Along(new(side * (0.12f - size.X / 2), radius, side * size.Z / 4), Vector3.UnitX * side);
            // The pattern matches whatever comes; it only names the sine and cosine within the
            // expression.
            pencil.In(lacquer, gloss: 0.35f).Plate([.. Enumerable.Range(0, 6)
                .Select(i => MathF.SinCos(MathF.PI * i / 3) is var way ? new Vector2(way.Cos, way.Sin) * radius * 1.25f : default)], 0, size.X - Tip, 0.03f);
            pencil.In(new Paint(Pine, 0.05f)).Lathe(18, (radius * 1.1f, size.X - Tip - 0.02f), (0.2f, size.X - 0.65f));
            pencil.In(Lead).Lathe(12, (0.2f, size.X - 0.66f), (0, size.X - 0.25f));
        }
    }

    /// <summary>Full of nails.</summary>
    static void DrawTin(Pen pen, Vector3 size, uint label)
    {
        // The profile climbs the outer wall, turns over the rim and drops inside to a floor 0.35
        // below it, where the nails stand. The label keeps 0.02 off the wall.
        pen.In(Steel).Lathe(34, (1.38f, 0), (1.44f, 0.06f), (1.38f, 0.14f), (1.38f, size.Y - 0.1f), (1.44f, size.Y - 0.05f), (1.38f, size.Y),
            (1.3f, size.Y - 0.02f), (1.3f, size.Y - 0.35f), (0, size.Y - 0.35f));
        pen.In(label, gloss: 0.2f).Lathe(34, (1.4f, 0.2f), (1.4f, size.Y - 0.2f));
        for (var i = 0; i < (pen.Detail < 2 ? 16 : 8); i++)
        {
            // Steps of 2.4 radians, near the golden angle, with a root for the radius spread the
            // nails evenly. The last of 16 stands 1.08 from the middle, inside the wall at 1.3.
            var (sine, cosine) = MathF.SinCos(i * 2.4f);
            var foot = new Vector3(cosine, 0, sine) * 0.28f * MathF.Sqrt(i) + new Vector3(0, size.Y - 0.35f, 0);
            // Sine and cosine swap places here, so the nails lean in various directions instead of
            // all outwards. Heads end at least 0.1 above the rim.
            var head = foot + new Vector3(0.3f * sine, 0.45f + 0.3f * Noise.Pick(i), 0.3f * cosine);
            pen.In(Steel).Taper(0.06f, 0.06f, 6, foot, head);
            pen.Along(head, head - foot).In(Steel).Lathe(10, (0.15f, 0), (0.18f, 0.05f), (0, 0.06f));
        }
    }
}
