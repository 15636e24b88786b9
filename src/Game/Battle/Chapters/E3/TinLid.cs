using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>That of a tin which lies on its side, open. One drives over it.</summary>
[Resource("Props/TinLid")]
sealed class TinLid : Belonging<TinLidModel>;
