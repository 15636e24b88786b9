using Game.Battlefield.Scenery;

namespace Game.Battlefield.Belongings;

/// <summary>Stars on the sky.</summary>
sealed class NightRugModel() : RoundRugModel(ground: new(0x5A38A8, 0, glow: 0.08f), rim: new(0xF49AC0, 0, glow: 0.08f))
{
    static readonly Paint Star = new(0xFFD660, 0, glow: 0.15f);

    protected override void DrawFigure(Pen pen, float radius) => pen.In(Star).Star(radius);
}
