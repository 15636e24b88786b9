using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>What the <see cref="Beaver"/> has left of a leg. One drives over it.</summary>
[Resource("Props/WoodChips")]
sealed class WoodChips : Belonging<WoodChipsModel>;
