using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The <see cref="DozingFox"/> lies on it. One drives over it.</summary>
[Resource("Props/SnowflakeRug")]
sealed class SnowflakeRug : Belonging<SnowflakeRugModel>;
