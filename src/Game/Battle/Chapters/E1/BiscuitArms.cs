using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>The coat of arms of the <see cref="HamsterKnight"/>, on the lawn before his fort. One drives over it.</summary>
[Resource("Props/BiscuitArms")]
sealed class BiscuitArms : Belonging<BiscuitArmsModel>;
