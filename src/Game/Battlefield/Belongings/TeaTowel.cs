namespace Game.Battlefield.Belongings;

/// <summary>It has fallen off its hook, and lies there. One drives over it.</summary>
[Resource("Belongings/TeaTowel")]
sealed class TeaTowel : Belonging<TeaTowelModel>;
