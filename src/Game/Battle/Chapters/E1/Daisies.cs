using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>What the mower has left on the lawn before the fort. One drives over them.</summary>
[Resource("Props/Daisies")]
sealed class Daisies : Belonging<DaisiesModel>;
