/*
 * Offers location, rotation, compass and acceleration with fixed readings: each measured value is
 * zero or empty. The three sensor objects come from PerSession holders and are shared by their
 * callers, so switching one on or off in one place shows in the others. The switches change only
 * Status or Enabled, never a reading.
 */
using System.Numerics;
using Diorama;

namespace Brevonet;

/// <summary>The sensors of a phone. On desktops they can be switched on and off, but measure nothing.</summary>
public static class Sensors
{
    private static readonly PerSession<LocationService> Place = new(() => new LocationService());
    private static readonly PerSession<GyroscopeSensor> Turning = new(() => new GyroscopeSensor());
    private static readonly PerSession<CompassSensor> North = new(() => new CompassSensor());

    public static LocationService Location => Place.Value;

    public static GyroscopeSensor Gyroscope => Turning.Value;

    public static CompassSensor Compass => North.Value;

    public static Vector3 Acceleration => default;

    /// <summary>
    /// Empty rather than null, so callers can loop over it without a check.
    /// </summary>
    public static IReadOnlyList<AccelerationEvent> AccelerationEvents => []; // since the last frame

    public readonly record struct AccelerationEvent(Vector3 Acceleration, float DeltaTime); // seconds since the previous one

    /// <summary>
    /// Stopped has to stay first: a new service begins with the enum's default, 0.
    /// </summary>
    public enum LocationStatus { Stopped, Initializing, Running, Failed }

    public readonly record struct LocationFix(float HorizontalAccuracy, float VerticalAccuracy, float Longitude, float Latitude, float Altitude, double Timestamp);

    public sealed class LocationService
    {
        private const float Meters = 10;

        public bool IsEnabledByUser => false;
        public LocationStatus Status { get; private set; }
        /// <summary>
        /// All zeros, also while Running, so latitude 0 and longitude 0 don't mean a place.
        /// </summary>
        public LocationFix LastData => default;

        /// <summary>
        /// Switches to Running at once, whatever the arguments, without passing through
        /// Initializing.
        /// </summary>
        public void Start(float desiredAccuracy = Meters, float updateDistance = Meters) => Status = LocationStatus.Running;

        public void Stop() => Status = LocationStatus.Stopped;
    }

    public sealed class GyroscopeSensor
    {
        public bool Enabled { get; set; }

        public float UpdateInterval => 0; // seconds
        public Vector3 Attitude => default; // degrees
        public Vector3 Gravity => default;
        public Vector3 RotationRate => default;
        public Vector3 RotationRateUnbiased => default;
        public Vector3 UserAcceleration => default;
    }

    public sealed class CompassSensor
    {
        public bool Enabled { get; set; }
        public float HeadingAccuracy => 0;
        public float MagneticHeading => 0;
        public Vector3 RawVector => default;
        public double Timestamp => 0;
        public float TrueHeading => 0;
    }
}
