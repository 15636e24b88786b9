namespace Engine.Ui;

/// <summary>From which side a graphic fills up. <see cref="Round"/> goes with the clock, from the top.</summary>
public enum FillFrom : byte { Left, Right, Bottom, Top, Round }
