namespace Engine.Net;

/// <summary>A partial property of a <see cref="NetComponent"/> that the server sets and every client sees:
/// <c>[Sync] public partial int Team { get; set; }</c></summary>
/// <remarks>Write <c>partial void OnTeamChanged(int old, int now)</c> to hear of changes. It runs where a client is:
/// on arrival, for the state on spawn too, and on a host at once.
/// An array is compared as a whole: give it a new one.</remarks>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SyncAttribute : Attribute;
