namespace Game.Ai.Navigation;

/// <summary>A rectangle, seen from above, in which the middle of a tank may go straight from any point to any other.</summary>
/// <param name="FirstLink">Its ways out are those from this number on, up to <paramref name="EndLink"/>.</param>
/// <param name="Island">Rectangles with the same number can be reached from each other.</param>
readonly record struct NavRect(Vector2 Min, Vector2 Max, int FirstLink = 0, int EndLink = 0, int Island = -1);

/// <summary>The common edge with another rectangle. Its ends are as seen on the way out, with the numbers of their <see cref="NavCorner"/>s or -1.</summary>
readonly record struct NavLink(int To, Vector2 Left, Vector2 Right, int LeftCorner, int RightCorner);

/// <summary>A point with more room than the corner of an obstacle, beside which it lies.</summary>
readonly record struct NavCorner(Vector2 Roomy, int Rect);
