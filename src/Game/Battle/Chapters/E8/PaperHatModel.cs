/*
 * Stacks five bands into a cone, alternating a colour chosen by number with cream, and sets a ball
 * on its tip.
 */
namespace Game.Battle.Chapters.E8;

/// <summary>A cone of striped paper with a pompom.</summary>
sealed class PaperHatModel(int number) : Model
{
    const float Radius = 0.42f, Height = 1;

    static readonly uint[] Papers = [0xF6C945, 0x58BFAE, 0xF59CB4, 0x9A86E0];

    protected override void Draw(Pen pen) => DrawOn(pen, number);

    public static void DrawOn(Pen pen, int number)
    {
        for (var stripe = 0; stripe < 5; stripe++)
        {
            var (from, to) = (stripe / 5f, (stripe + 1) / 5f);
            // Radius shrinks as height grows: stripe 1 runs from 0.336 m at height 0.2 to 0.252 m
            // at 0.4, and stripe 4 closes to a point.
            pen.In(stripe % 2 == 0 ? Papers[number % Papers.Length] : 0xFFF6E4, gloss: 0.05f).Lathe(12, (Radius * (1 - from), Height * from), (Radius * (1 - to), Height * to));
        }
        pen.In(0xFFF6E4, gloss: 0).Blob(new(0, Height, 0), new(0.15f), fineness: 1);
    }
}
