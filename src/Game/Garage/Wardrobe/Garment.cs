namespace Game.Garage.Wardrobe;

/// <summary>Something that the tank on the stand can wear or carry.</summary>
/// <param name="Id">Its row in its table.</param>
/// <param name="Name">A text key, as <paramref name="Info"/>; empty for none.</param>
/// <param name="Level">That the tank must have, counted from 0.</param>
/// <param name="Currency">What it costs: a currency, or "part" for parts of the tank.</param>
/// <param name="Tokens">Held and needed, where it takes any.</param>
readonly record struct Garment(int Id, string Icon, string Name, string Info, int Level, string Currency, int Price, (int Held, int Needed) Tokens, bool IsOwned);
