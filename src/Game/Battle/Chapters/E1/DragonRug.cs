using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The only dragon that the <see cref="HamsterKnight"/> has ever met, on the lawn before his fort. One drives over it.</summary>
[Resource("Props/DragonRug")]
sealed class DragonRug : Belonging<DragonRugModel>;
