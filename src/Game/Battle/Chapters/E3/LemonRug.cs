using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E3;

/// <summary>Where the little scorpion sits. It lies flat: one drives over it.</summary>
[Resource("Props/LemonRug")]
sealed class LemonRug : Belonging<LemonRugModel>;
