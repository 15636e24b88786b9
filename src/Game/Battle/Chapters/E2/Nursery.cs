using Game.Battlefield.Scenery;

namespace Game.Battle.Chapters.E2;

/// <summary>A child's room, where all levels of this chapter are.</summary>
static class Nursery
{
    /// <param name="word">What the blocks say behind the place where the player begins.</param>
    /// <param name="prints">What is printed on the rug, and the mark on the map that shows where.</param>
    public static Theme Theme(string word, params (char Mark, Action<Pen> Draw)[] prints) => Theme(word, isFestive: false, prints);

    /// <param name="isFestive">Whether garlands hang along all walls, not only the high ones.</param>
    public static Theme Theme(string word, bool isFestive, params (char Mark, Action<Pen> Draw)[] prints) =>
        new() { Draw = map => new NurseryModel(map, word, prints) { IsFestive = isFestive }, Softness = 0.2f, Foreground = 4 };
}
