/*
 * Lays a crayon drawing flat on the floor, in layers a few hundredths of a metre apart, so that
 * the later ones lie visibly on top: hem, paper, patches of colour, then ink. The patches are
 * placed by x and z, the ink as a plane drawing through a pen laid on its back, so each outline
 * has to be matched to its patch by hand.
 */
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E8;

/// <summary>The card that has called all to the table, as large as a garage. Somebody has drawn it with crayons.</summary>
sealed class InvitationModel : Model
{
    const float Width = 11, Depth = 7.6f, Thin = 0.16f, Bold = 0.24f;

    static readonly Paint Hem = new(0xFFF4DC, 0), Paper = new(0x7DB9B4, 0), Yellow = new(0xF6CB52, 0), Pink = new(0xF29AB4, 0), Cream = new(0xFFF8E8, 0), Ink = new(0x40487A, 0);

    protected override Baking Baking => Baking.Toy with { Zenith = 0, Reach = 0.2f };

    protected override void Draw(Pen pen)
    {
        pen.At(0, 0.02f, 0).In(Hem).Sheet(Width, Depth, 4);
        pen.At(0, 0.035f, 0).In(Paper).Sheet(Width - 0.7f, Depth - 0.7f, 4);
        pen.At(-1.2f, 0.05f, -0.1f).In(Yellow).Round(1.25f, share: 0.5f, square: 9); // a tank
        pen.At(-1.3f, 0.05f, -0.6f).In(Yellow).Sheet(4.8f, 1.2f, 9);
        foreach (var (aside, ahead, paint) in new[] { (2.9f, 1.4f, Pink), (4.1f, 0.7f, Cream) }) // and its balloons
            pen.At(aside, 0.05f, ahead).In(paint).Patch(static angle => 0.85f + 0.15f * MathF.Abs(MathF.Sin(angle)), square: 9, around: 18);
        // From here on a point's second number runs along z. The hull shows it: its patch, 1.2
        // deep about z -0.6, fills the outline from -1.2 to 0.
        pen = pen.At(new(0, 0.065f, 0), turn: new(90, 0, 0)).In(Ink);
        pen.Line(Thin, new(2.9f, 0.4f), new(2.7f, -0.4f), new(1.1f, -0.5f));
        pen.Line(Thin, new(4.1f, -0.3f), new(3.2f, -0.9f), new(1.1f, -0.5f));
        pen.Line(Bold, new(-3.7f, -1.2f), new(-3.7f, 0), new(1.1f, 0), new(1.1f, -1.2f), new(-3.7f, -1.2f));
        pen.Line(Bold, new(0, 0.55f), new(1.7f, 0.8f));
        pen.Line(Bold, new(-4.1f, -1.3f), new(-3.5f, -2), new(0.9f, -2), new(1.5f, -1.3f), new(-4.1f, -1.3f));
        // So short a line beside its width of 0.4 comes out as a blot.
        pen.Line(0.4f, new(-1.6f, 0.55f), new(-1.58f, 0.62f)); // its eyes, and how glad it is
        pen.Line(0.4f, new(-0.7f, 0.55f), new(-0.68f, 0.62f));
        pen.Line(Thin, new(-1.9f, -0.4f), new(-1.5f, -0.75f), new(-0.8f, -0.75f), new(-0.4f, -0.4f));
        pen.At(-1.2f, 2.35f, 0).In(Cream).Write("PARTY", height: 1.2f, stroke: 0.26f, care: 0.6f);
    }
}
