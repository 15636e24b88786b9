namespace Game.Data.Replies;

/// <summary>Why a room does not take the map whose code its host has typed. <see cref="NoPermission"/> is said only of a map that it would take otherwise.</summary>
public enum RoomMapErrorCode { Success, NoMap, ForOnePlayer, NeedsRoomForSix, NeedsTeamRoom, Unfinished, NoPermission, NotPublic }
