using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>Daisies along the edge of the lawn of the first lesson. One drives over them.</summary>
[Resource("Props/DaisyBorder")]
sealed class DaisyBorder : Belonging<DaisyBorderModel>;
