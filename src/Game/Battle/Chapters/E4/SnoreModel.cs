/*
 * Draws the letters as separate pieces, so that Snore can move and scale each on its own.
 */
namespace Game.Battle.Chapters.E4;

/// <summary>The letters that rise from whoever sleeps.</summary>
sealed class SnoreModel : Model
{
    public const int Letters = 3;

    static readonly Paint White = new(0xDCE8FF, glow: 1);

    protected override Baking Baking => Baking.Flying;

    protected override void Draw(Pen pen)
    {
        for (var i = 0; i < Letters; i++)
        {
            // Snore finds the pieces by these names, from 0 to Letters - 1.
            var letter = pen.Piece($"{i}").In(White);
            foreach (var side in new[] { -1, 1 })
                letter.Box(0, side * 0.25f, 0, 0.56f, 0.12f, 0.1f, 0.03f);
            letter.Rod(new(-0.22f, -0.22f, 0), new(0.22f, 0.22f, 0), 0.06f);
        }
    }
}
