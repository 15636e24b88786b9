using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>What the <see cref="GnawedPencil"/> was for: somebody has drawn how one deals with a tower. One drives over it.</summary>
[Resource("Props/DrawnTower")]
sealed class DrawnTower : Belonging<DrawnTowerModel>;
