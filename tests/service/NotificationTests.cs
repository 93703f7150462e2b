/*
 * Checks NotifyManager against a DeviceRecorder, which answers the platform's calls from a table
 * and records them. The constructor opens the recorder before a test makes a manager; Dispose
 * closes it and deletes the stored values, which would otherwise reach the next test.
 */
using Tests.platform;
using Xunit;
using Device = Engine.Device;

namespace Tests.service;

public sealed class NotificationTests : IDisposable
{
    private readonly DeviceRecorder device_ =
        new() { Answers = { ["getNotificationFilter"] = 2, ["getNotificationData"] = Array.Empty<string>() } };
    private readonly IDisposable open_;

    public NotificationTests() => open_ = device_.Open();

    public void Dispose()
    {
        open_.Dispose();
        Device.Preferences.Delete(NotifyManager.NOTIFY_DATA_PREFS);
    }

    private sealed class Notifications : NotifyManager;

    [Fact]
    public void WhatNotificationsBringIsKeptUntilItIsRemoved()
    {
        Device.Preferences.Set(NotifyManager.NOTIFY_DATA_PREFS, "a\n\nb");
        var notifications = new Notifications();
        Assert.Equal(2, notifications.GetFilterLevel());
        device_.Answers["getNotificationData"] = new[] { "c" };
        notifications.UpdateValues();
        // Positions 5 and -3 match no value and are passed over; a and c remain. The new manager
        // below counts 2 as well, so the removal was stored.
        notifications.RemoveValues([5, 1, 1, -3]);
        Assert.Equal(("a", "c", null), (notifications.GetValue(0), notifications.GetValue(1), notifications.GetValue(2)));
        Assert.Equal(2, new Notifications().GetValuesNum());
    }

    [Theory]
    [InlineData("x", "@id 0 @level 0 @id 7 @multiline on x")]
    [InlineData("@level 3 x", "@id 0 @id 7 @multiline on @level 3 x")]
    [InlineData("@levels", "@id 0 @level 0 @id 7 @multiline on @levels")]
    public void ATextCarriesItsOptions(string customField, string option)
    {
        new Notifications().SendText(7, 1000, "やあ", customField);
        Assert.Contains(device_.Calls, call => call.Contains("sendNotification") && call.Contains(option));
    }
}
