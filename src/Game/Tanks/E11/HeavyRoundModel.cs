using static Game.Presentation.Paints;

namespace Game.Tanks.E11;

/// <summary>The heavy shell in a drum. It stands in the place of the fourth shell, and is so fat that nothing is left of that.</summary>
public sealed class HeavyRoundModel : Model
{
    protected override void Draw(Pen pen)
    {
        var shell = pen.At(default, turn: new(0, 90, 0)).At(0, 0.03f, 0.35f);
        shell.In(Dark).Lathe(14, (0, 0), (0.2f, 0), (0.2f, 0.28f));
        shell.In(Brass).Lathe(14, (0.206f, 0.06f), (0.206f, 0.12f));
        shell.In(Ember).At(0, 0.28f, 0).Lathe(14, (0.2f, 0), (0.15f, 0.13f), (0.06f, 0.22f), (0, 0.24f));
    }
}
