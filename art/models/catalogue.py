"""The list of all models."""
from dataclasses import dataclass
from typing import Callable

FAMILIES = 'food', 'toy', 'animal', 'vehicle', 'garden', 'music', 'sport', 'kitchen', 'sea', 'space', 'clothes', 'tools'
OTHERS = 'propcube', 'collect', 'board', 'rings'
KINDS, PIECES = [], []


@dataclass
class Entry:
    """Models without a title are not kinds; those without forms get no template."""
    name: str
    family: str
    model: Callable
    title: str = ''
    color: str = ''
    outline: str = ''
    wide: float = 0
    lean: int = 0
    yaw: int = 0
    forms: str = ''
    rough: float = .36
    tag: str = ''


def kind(title, color, outline, wide=2.9, lean=15, yaw=0, forms='', rough=.36):
    """Registers the decorated function, which models the kind and has its name.

    wide: the largest dimension of the finished object. lean: degrees by which the top leans towards the viewer in a slot. yaw: degrees
    by which the front is turned to the right there, to show a better side. forms: solids for the physics, in the function's units.
    """
    def enter(model):
        name = model.__name__
        KINDS.append(Entry(name, name.split('_')[0], model, title, color, outline, wide, lean, yaw, forms, rough, 'Item'))
        return model
    return enter


def piece(name, tag='', wide=0, lean=0, yaw=0, forms='', rough=.36):
    """Registers a model that is not a kind: its path below the models folder. Without wide it keeps its size and origin."""
    def enter(model):
        PIECES.append(Entry(name, name.split('/')[0], model, wide=wide, lean=lean, yaw=yaw, forms=forms, rough=rough, tag=tag))
        return model
    return enter
