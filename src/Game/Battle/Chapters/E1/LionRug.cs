using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The <see cref="TinKnight"/> has laid it on the lawn before his fort. One drives over it.</summary>
[Resource("Props/LionRug")]
sealed class LionRug : Belonging<LionRugModel>;
