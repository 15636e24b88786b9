namespace Game.Framework.Tools;

/// <summary>A component that belongs to the looks of a tank, such as its paint. It also works on tanks that are only shown.</summary>
public interface IStaysOnModel;
