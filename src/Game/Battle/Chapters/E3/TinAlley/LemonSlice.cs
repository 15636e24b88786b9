using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>What was in one of the tins. It lies flat: one drives over it.</summary>
[Resource("Props/LemonSlice")]
sealed class LemonSlice : Belonging<LemonSliceModel>;
