namespace Game.Battlefield.Belongings;

/// <summary>On ice: somebody was here first, and could do a figure of eight.</summary>
[Resource("Belongings/SkateMarks")]
sealed class SkateMarks : Belonging<SkateMarksModel>;
