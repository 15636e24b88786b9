using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>What the <see cref="BathingGnome"/> has left no room for in his pool. One drives through it.</summary>
[Resource("Props/BathPuddle")]
sealed class BathPuddle : Belonging<BathPuddleModel>;
