using SkiaSharp;

namespace Engine.Desktop.Ui.Icons;

/// <summary>One coloured shape of an icon, in a box of 64 by 64.</summary>
/// <param name="IsFlat">Whether it is a mere detail on the shape below: without a line around it, or light on it.</param>
sealed record IconLayer(SKPath Path, SKColor Color, bool IsFlat);
