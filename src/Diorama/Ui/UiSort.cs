/*
 * Pairs a layer with an order number and compares by value.
 */
namespace Diorama.Ui;

public readonly record struct UiSort(UiLayer Layer, int Order);
