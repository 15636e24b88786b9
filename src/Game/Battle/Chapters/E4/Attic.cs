using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E4;

/// <summary>An attic at night, where all levels of this chapter are.</summary>
static class Attic
{
    public static readonly Theme Theme = new() { Softness = 0.2f };
}
