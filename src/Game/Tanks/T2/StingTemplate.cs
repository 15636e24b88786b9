/*
 * Builds the sting that StingLaunch sends off: the model, the T2Missile that steers it, and two
 * beams. The missile lands with its forward axis into the ground, then plays Unfold to turn the
 * lenses outward, and opens the beams when that clip is over. Lenses and beams both sit at -Height
 * on that axis, so they stay together when Height changes.
 */
using Game.Combat.Lasers;
using Game.Combat.Missiles;
using static Game.Presentation.Paints;

namespace Game.Tanks.T2;

/// <summary>The Wasp's sting as it flies.</summary>
[Resource("1ExplosionObjects/0CommonType/T2Missile")]
sealed class StingTemplate : Template
{
    /// <summary>Metres that the fence reaches to each side.</summary>
    const float Reach = 8;

    /// <summary>How far behind the point where it sticks the beams come out, in metres: as high as a tank's hull.</summary>
    const float Height = 0.5f;

    /// <summary>
    /// Each lens swings past its mark to 100 degrees, back to 84, and rests at 90, where it points
    /// the same way as its beam. T2Missile waits for the length of this clip, so a longer one
    /// delays the fence.
    /// </summary>
    static readonly Clip Unfold = new Clip("unfold")
        .Turn("left lens", [(0, default), (0.22f, new(0, -100, 0)), (0.3f, new(0, -84, 0)), (0.4f, new(0, -90, 0))], Ease.Out)
        .Turn("right lens", [(0, default), (0.22f, new(0, 100, 0)), (0.3f, new(0, 84, 0)), (0.4f, new(0, 90, 0))], Ease.Out);

    protected override SceneObject Build(string name)
    {
        // Made afresh for each Build and shared by two owners: the missile resets and plays it,
        // and the scene holds it. The lenses exist only once Build has run, so it is added
        // afterwards, to the parent of the left lens, from where it can reach both.
        var unfolding = new ClipPlayer { Clips = [Unfold] };
        var sting = new MissileKind(new StingModel(), () => new T2Missile { Unfolding = unfolding }, Beams).Build(name);
        sting.Part("left lens").Parent!.Add(unfolding);
        return sting;
    }

    static SceneObject[] Beams()
    {
        var beams = LaserMissiles.Beams(new(0, -90, 0), new(0, 90, 0));
        foreach (var beam in beams)
        {
            // A landed sting has its forward axis against the surface normal, so -0.5 along it
            // lies half a metre above the ground.
            beam.LocalPosition = new(0, 0, -Height);
            beam.Get<LaserShell>().Reach = Reach;
        }
        return beams;
    }

    /// <summary>It flies with its point first, and two lenses lie on its sides.</summary>
    sealed class StingModel : Model
    {
        protected override Baking Baking => Baking.Flying;

        protected override void Draw(Pen pen)
        {
            var sting = pen.Along(new(0, 0, -0.8f), Vector3.UnitZ);
            sting.In(Black).Lathe(14, (0, 0.04f), (0.11f, 0));
            // Five rings of 0.1 fill the 0.5 up to the cream point, and widen to 0.188 to meet its
            // 0.19.
            for (var i = 0; i < 5; i++)
                sting.In(i % 2 == 0 ? Yellow : Dark).At(0, 0.1f * i, 0).Lathe(16, (0.13f + 0.012f * i, 0), (0.15f + 0.012f * i, 0.05f), (0.14f + 0.012f * i, 0.1f));
            sting.In(Cream).At(0, 0.5f, 0).Lathe(16, (0.19f, 0), (0.11f, 0.2f), (0.03f, 0.6f), (0, 0.62f));
            DrawLens(pen.Piece("left lens", at: new(-0.15f, 0, -Height)));
            DrawLens(pen.Piece("right lens", at: new(0.15f, 0, -Height)));
            pen.Mark("tail", at: new(0, 0, -0.8f));
        }

        static void DrawLens(Pen pen)
        {
            var lens = pen.Along(default, Vector3.UnitZ);
            lens.In(Steel).Lathe(12, (0.045f, 0), (0.045f, 0.14f), (0.085f, 0.24f), (0.085f, 0.28f));
            lens.In(Beam).At(0, 0.27f, 0).Lathe(12, (0.075f, 0), (0.05f, 0.04f), (0, 0.06f));
        }
    }
}
