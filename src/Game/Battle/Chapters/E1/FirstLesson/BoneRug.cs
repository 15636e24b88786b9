using Game.Battlefield.Belongings;

namespace Game.Battle.Chapters.E1;

/// <summary>It leads to the <see cref="HuggingPuppy"/>, who thinks of nothing else. One drives over it.</summary>
[Resource("Props/BoneRug")]
sealed class BoneRug : Belonging<BoneRugModel>;
