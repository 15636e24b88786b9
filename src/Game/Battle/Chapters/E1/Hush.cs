using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>It belongs to the <see cref="HushingSnowman"/>.</summary>
[Resource("Props/Hush")]
sealed class Hush : Belonging<HushModel>;
