/*
 * Builds the falling blade from a model, a clip and a blow. One ClipPlayer serves two places: it
 * is added to the parent of the piece "blade", and each GuillotineMissile holds it and restarts it
 * at launch.
 */
using Game.Combat.Missiles;
using Game.Combat.Turrets;
using static Game.Presentation.Paints;

namespace Game.Tanks.ArmadaTank;

/// <summary>The blade of the guillotine as it falls from the sky.</summary>
[Resource("1ExplosionObjects/0CommonType/GuillotineMissile")]
sealed class GuillotineTemplate : Template
{
    /// <summary>
    /// The blade starts at about half its size, overshoots to 1.2 times its width at 0.12 seconds
    /// and settles at 0.22. The last key must stay at one, or the blade no longer fits its beam,
    /// which this clip does not scale.
    /// </summary>
    static readonly Clip Spread = new Clip("spread")
        .Scale("blade", [(0, new(0.5f, 0.5f, 0.6f)), (0.12f, new(1.2f, 1, 1.1f)), (0.22f, Vector3.One)], Ease.Out);

    protected override SceneObject Build(string name)
    {
        var spreading = new ClipPlayer { Clips = [Spread] };
        var missile = new MissileKind(new BladeModel(), () => new GuillotineMissile { missileAnimation = spreading }).Build(name);
        missile.Part("blade").Parent!.Add(spreading);
        // GuillotineMissile searches below itself for the Guillotine that strikes, so this object
        // must remain a descendant of the missile.
        missile.Add(new SceneObject("blow") { new Guillotine { Away = 6 } });
        return missile;
    }

    /// <summary>The blade flies first, and a rocket burns on each end of the beam that weighs it down.</summary>
    sealed class BladeModel : Model
    {
        static readonly Paint Blade = new(0xD5DBE2, 0.9f), Edge = new(0xFFFFFF, 1);

        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            var blade = pen.Piece("blade");
            blade.In(Blade).Convex(0.01f, Sheet((-0.5f, -0.25f), (0.5f, -0.25f), (-0.5f, 0.2f), (0.5f, 0.55f)));
            blade.In(Edge).Convex(0.006f, Sheet((-0.51f, 0.13f), (0.51f, 0.48f), (-0.51f, 0.23f), (0.51f, 0.59f)));
            pen.In(Wood).Box(0, 0, -0.36f, 1.16f, 0.2f, 0.24f, 0.03f);
            pen.OnBothSides(side =>
            {
                side.In(Brass).Box(0.42f, 0, -0.36f, 0.08f, 0.22f, 0.26f, 0.015f);
                var rocket = side.Along(new(0.5f, 0, -0.72f), Vector3.UnitZ);
                rocket.In(Dark).Lathe(12, (0.05f, 0), (0.09f, 0.06f), (0.07f, 0.1f));
                rocket.In(Team).Lathe(12, (0.09f, 0.1f), (0.09f, 0.3f));
            });
            pen.Mark("tail", at: new(0, 0, -0.7f));
        }

        /// <summary>
        /// Gives each corner twice, 0.02 below and above the middle plane, so that four corners
        /// become the eight points of a thin plate.
        /// </summary>
        static IEnumerable<Vector3> Sheet(params (float X, float Z)[] corners) =>
            from thick in new[] { -0.02f, 0.02f } from corner in corners select new Vector3(corner.X, thick, corner.Z);
    }
}
