using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>What is left of the tree that the <see cref="Beaver"/> eats. One drives over it.</summary>
[Resource("Props/TrunkSlice")]
sealed class TrunkSlice : Belonging<TrunkSliceModel>;
