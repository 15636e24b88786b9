using Game.Battle.Arenas;
using Game.Battlefield.Scenery;

namespace Game.DevTools.Gallery;

/// <summary>A plain arena with one of everything that arenas have, to try it out: <c>clatterfield play Game_OL_0</c>.</summary>
[Resource("Game_OL_0")]
sealed class ArenaGallery : ArenaScene
{
    static readonly ArenaMap Drawing = new(
        """
        111111111111111111
        1................1
        1..a...a...a.....1
        1................1
        1.?.!.%.+.&.@.u..1
        1................1
        1.m.h.c.x.O......1
        1.......ZZ.......1
        """)
    {
        Theme = Theme.Desert,
    };

    protected override ArenaMap Map => Drawing;
    protected override GamePlayModeType Mode => GamePlayModeType.Occupied;
}
