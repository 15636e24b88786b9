using Game.Battlefield.Props;
using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E3.Eggs;

/// <summary>The egg timer of a kitchen: it shows how long the player has to hold out.</summary>
[Resource("Props/EggTimer")]
sealed class ChickTimer : Template
{
    protected override SceneObject Build(string name)
    {
        var look = Model.Of<ChickTimerModel>().Stand();
        look.Add(new ToyShade { Foot = new(4.4f, 3.6f) });
        return new(name)
        {
            new Obstacle { Size = new(ChickTimerModel.Width, ChickTimerModel.Height, ChickTimerModel.Width * 0.8f) },
            new EggClock().As(out var clock),
            look,
            new ChickLook { Clock = clock, Look = look },
        };
    }
}
