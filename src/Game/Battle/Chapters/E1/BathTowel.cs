using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>It waits for the <see cref="BathingGnome"/>. One drives over it.</summary>
[Resource("Props/BathTowel")]
sealed class BathTowel : Belonging<BathTowelModel>;
