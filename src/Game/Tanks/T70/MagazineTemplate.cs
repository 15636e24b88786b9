/*
 * Builds the magazine that bears the asked name: its component, which sets how the gun loads and
 * what it shoots, and a model to match. Both models share one Draw and differ only in their row of
 * noses.
 */
using static Game.Presentation.Paints;

namespace Game.Tanks.T70;

/// <summary>The magazines that a player can choose for the Reaper.</summary>
[Resource("TankComponent/1070000"), Resource("TankComponent/1070001")]
sealed class MagazineTemplate : Template
{
    protected override SceneObject Build(string name)
    {
        // The name alone decides, so any name but 1070001 gives the plain magazine.
        var isMixed = name == "1070001";
        return new(name) { isMixed ? new T70MixedMagCpnt() : new BaseT70Cpnt(), isMixed ? Model.Of<MixedModel>().Stand() : Model.Of<PlainModel>().Stand() };
    }

    /// <summary>A box with a row of shells that look out.</summary>
    static void Draw(Pen pen, params Paint[] noses)
    {
        pen.In(Dark).Box(0, 0.09f, 0, 0.2f, 0.16f, 0.46f, 0.02f);
        for (var i = 0; i < noses.Length; i++)
        {
            // Spreads the shells evenly from 0.19 in front to 0.19 behind: five stand 0.095 apart,
            // six 0.076. It takes at least two noses, since one would divide zero by zero.
            var shell = pen.At(0, 0.15f, 0.19f - 0.38f * i / (noses.Length - 1));
            shell.In(Brass).Rod(default, new(0, 0.06f, 0), 0.042f);
            shell.In(noses[i]).At(0, 0.06f, 0).Lathe(10, (0.042f, 0), (0.03f, 0.05f), (0, 0.08f));
        }
    }

    sealed class PlainModel : Model
    {
        protected override void Draw(Pen pen) => MagazineTemplate.Draw(pen, Cream, Cream, Cream, Cream, Cream);
    }

    sealed class MixedModel : Model
    {
        protected override void Draw(Pen pen) => MagazineTemplate.Draw(pen, Ember, Ember, Ember, Cream, Cream, Cream);
    }
}
