/*
 * Names the battery's states; Battery parses Linux's status texts into these names.
 */
namespace Diorama.Tools;

public enum BatteryState { Unknown, Charging, Discharging, NotCharging, Full }
