/*
 * Numbers the outcomes of matchmaking and team room requests as ushort, 0 being success; each
 * value is written out, so reordering the members changes no number.
 */
namespace Game.Data.Replies;

/// <summary>The answer in matchmaking and team rooms.</summary>
public enum MatchErrorCode : ushort
{
    Success = 0,
    YouAreNotHost = 9,
    VersionNotSame = 10,
    FriendAlreadyInvetied = 11,
    FriendInGameOrAlreadyInRoom = 12,
    FriendNotOnLine = 13,
    IsNotFriend = 14,
    FriendAlreadyInvitiedByOther = 15,
    HasNoEmptySeat = 18,
    PVPVersionTooLow = 20,
    NotRoom = 21,
    CreateRoomFailedNotIdle = 30,
    JoinRoomFailedNotIdle = 31,
    HasBeenKickOutByHost = 32,
    CreateRoomFailedAlreadyInARoom = 33,
    CustomTeamModeNoPermission = 50,
}
