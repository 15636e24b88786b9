using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Arenas.MoonBlanket;

/// <summary>A flying saucer hovers over the moon beside each team, and its beam draws up a calf. Who flies it waves to whoever plays.</summary>
static class Saucer
{
    /// <summary>The scale of the saucer, and that of its pilot beside it.</summary>
    const float Size = 0.75f, Pilot = 0.76f;

    /// <summary>Where that of the first team hovers.</summary>
    static readonly Vector3 Place = new(-12.2f, 0, -7.7f);

    /// <summary>Where the first team's beam meets the ground.</summary>
    public static Vector3 Beam => Place - Size * BeamModel.Way with { Y = 0 };

    static readonly Clip Hovering = new Clip("hovering") { IsEndless = true }
        .Move(SaucerModel.Hull, [(0, default), (1.3f, new(0, 0.22f, 0)), (2.6f, default)])
        .Turn(SaucerModel.Hull, [(0, new(0, 0, -2)), (1.3f, new(0, 0, 2)), (2.6f, new(0, 0, -2))]);

    /// <summary>The calf is on its way up.</summary>
    static readonly Clip Rising = new Clip("rising") { IsEndless = true }
        .Move(CalfModel.Calf, [(0, default), (1.1f, new(0, 0.3f, 0)), (2.2f, default)])
        .Turn(CalfModel.Calf, [(0, new(0, 0, 4)), (1.1f, new(0, 0, 22)), (2.2f, new(0, 0, 4))]);

    /// <summary>The pilot waves with both arms, first with one and then with the other.</summary>
    static readonly Clip Waving = new Clip("waving") { IsEndless = true }
        .Turn("left", [(0, default), (0.4f, new(0, 0, 12)), (0.8f, default), (1.2f, new(0, 0, 12)), (1.6f, default), (2.4f, default)])
        .Turn("right", [(0, default), (0.3f, default), (0.7f, new(0, 0, -12)), (1.1f, default), (1.5f, new(0, 0, -12)), (1.9f, default), (2.4f, default)]);

    public static IEnumerable<SceneObject> Build()
    {
        foreach (var side in new[] { 1, -1 })
        {
            var (saucer, alien) = (Lively.Stand<SaucerModel>(Hovering), Model.Of<AlienModel>().Stand());
            alien.Add(new ClipPlayer { Clips = [Waving], PlaysAtOnce = true });
            alien.Part(AlienModel.Face).Add(new Onlooker { Bow = 0 });
            saucer.Part(SaucerModel.Hull).Add(new SceneObject("pilot", at: SaucerModel.Seat, scale: new(Pilot)) { alien });
            var calf = Model.Of<CalfModel>().Stand();
            calf.Add(new ClipPlayer { Clips = [Rising], PlaysAtOnce = true });
            var light = Model.Of<BeamModel>().Stand();
            foreach (var view in light.FindAllBelow<ModelView>())
                (view.Color, view.CastsShadow) = (Color.White.Fade(0.85f), false);
            yield return new("saucer", at: side * Place, turn: new(0, 90 - 90 * side, 0), scale: new(Size))
            {
                saucer,
                new("hull", at: new(0, 0, 0.4f)) { new Obstacle { Size = new(8, 5, 6.6f) } },
                new("beam", at: -BeamModel.Way with { Y = 0 })
                {
                    new Obstacle { Size = new(4.4f, 5, 4.4f) },
                    light,
                    new("calf", at: new(-0.4f, 1.9f, -0.4f), scale: new(1.16f)) { calf, new Onlooker { Bow = 0 } },
                },
            };
        }
    }
}
