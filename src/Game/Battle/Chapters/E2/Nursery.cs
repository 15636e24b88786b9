using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>A child's room, where all levels of this chapter are.</summary>
static class Nursery
{
    public static readonly Theme Theme = Spelling("");

    /// <summary>The same, and behind the place where the player begins the blocks say something.</summary>
    public static Theme Spelling(string word) => new() { Draw = map => new NurseryModel(map, word), Softness = 0.2f, Foreground = 4 };
}
